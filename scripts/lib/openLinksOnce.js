/**
 * Changes the source of Android's main activity while the native project is generated. Two pieces
 * of Kotlin are inserted one after the other, each found by its anchor in the text that the former
 * left.
 */
const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

/**
 * Offset 0 inserts before the anchor's line, so an old link is gone before `super.onCreate` runs.
 * Offset 1 inserts after it, which needs `getMainComponentName` to end on its own line.
 */
const additions = [
  {
    tag: 'old-link',
    anchor: /super\.onCreate\(/,
    offset: 0,
    newSrc: `
    // Android hands an app that it restores the link by which it was opened long ago.
    val isFromRecentApps =
        (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromRecentApps) {
      intent.data = null
    }`,
  },
  {
    tag: 'new-link',
    anchor: /fun getMainComponentName/,
    offset: 1,
    newSrc: `
  // A restored app hears of a new link before its script runs, which asks for it later.
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }`,
  },
];

/**
 * The tag marks each inserted block, by which a later run over the same file recognises it instead
 * of adding it twice.
 */
const addTo = (src) =>
  additions.reduce(
    (text, addition) =>
      CodeGenerator.mergeContents({ ...addition, src: text, comment: '//' }).contents,
    src,
  );

/** Each link opens its place in the app once, also when Android has ended the app in between. */
module.exports = (config) =>
  withMainActivity(config, ({ modResults, ...activity }) => ({
    ...activity,
    modResults: { ...modResults, contents: addTo(modResults.contents) },
  }));
