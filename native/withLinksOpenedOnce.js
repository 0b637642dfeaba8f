const { withMainActivity } = require('expo/config-plugins');

const ON_CREATE = '    super.onCreate(null)\n';
const FORGET_OLD_LINK = `    if ((intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) {
      intent.data = null
      intent.replaceExtras(android.os.Bundle())
    }
`;

/**
 * An app that is opened again from the recent apps gets the link or the push message of its last start once more, which
 * was dealt with.
 */
module.exports = function withLinksOpenedOnce(config) {
  return withMainActivity(config, (mod) => {
    const { contents } = mod.modResults;
    if (!contents.includes(ON_CREATE)) throw new Error('The main activity no longer starts as this plugin expects.');
    if (!contents.includes(FORGET_OLD_LINK)) {
      mod.modResults.contents = contents.replace(ON_CREATE, FORGET_OLD_LINK + ON_CREATE);
    }
    return mod;
  });
};
