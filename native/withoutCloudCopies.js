const { withAppDelegate } = require('expo/config-plugins');

const START = '  ) -> Bool {\n';
const KEEP_FROM_BACKUP = `    // Small stores and the photos of goals lie in the documents. They stay on this phone.
    if var documents = FileManager.default.urls(for: .documentDirectory, in: .userDomainMask).first {
      var values = URLResourceValues()
      values.isExcludedFromBackup = true
      try? documents.setResourceValues(values)
    }
`;

/** Android keeps the app out of backups by a setting; iOS asks it of each folder. */
module.exports = function withoutCloudCopies(config) {
  return withAppDelegate(config, (mod) => {
    const { contents } = mod.modResults;
    if (contents.includes(KEEP_FROM_BACKUP)) return mod;
    if (!contents.includes(START)) throw new Error('The app delegate no longer starts as this plugin expects.');
    mod.modResults.contents = contents.replace(START, START + KEEP_FROM_BACKUP);
    return mod;
  });
};
