const { withMainActivity } = require('expo/config-plugins');

const ON_CREATE = '    super.onCreate(null)\n  }\n';
const IS_OLD_START =
  'savedInstanceState != null || (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0';
const FORGET_OLD_LINK = `    if (${IS_OLD_START}) {
      intent.data = null
      intent.replaceExtras(android.os.Bundle())
    }
`;
const KEEP_NEW_LINK = `
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/**
 * An app that is opened again from the recent apps, or after Android has ended it in the background, gets the link or
 * the push message of its first start once more, which was dealt with. One that opens it just then arrives before
 * anything listens, and is kept until it is asked for.
 */
module.exports = function withLinksOpenedOnce(config) {
  return withMainActivity(config, (mod) => {
    const { contents } = mod.modResults;
    if (!contents.includes(ON_CREATE)) throw new Error('The main activity no longer starts as this plugin expects.');
    if (!contents.includes(FORGET_OLD_LINK)) {
      mod.modResults.contents = contents.replace(ON_CREATE, FORGET_OLD_LINK + ON_CREATE + KEEP_NEW_LINK);
    }
    return mod;
  });
};
