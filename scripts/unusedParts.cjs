/**
 * What libraries bring along and nothing of ours uses: who imports it, by which name, and where it
 * is unused on one platform only, that one.
 */
const UNUSED = [
  // Animated lists and a stand-in for tests. Every start would load the code of all lists for them.
  [/react-native-web.*Animated/, /\/Animated(FlatList|SectionList|Mock)$/],
  // Beside its reports the error service records web pages, has a feedback form for them and
  // measures servers. Its own guide leaves these out of a phone's app as well.
  [/@sentry/, /^@sentry\/(replay|replay-canvas|feedback)$/],
  [/@sentry\/browser/, /\/feedback(Sync|Async)/],
  [
    /@sentry\/core/,
    /\/(mcp-server|integrations\/(http|express|postgresjs|requestdata|consola|spanStreaming)|tracing\/(vercel-ai|openai|anthropic-ai|google-genai|langchain|langgraph)|utils\/ai)(\/|\.js|$)/,
  ],
  // Browsers and phones have XMLHttpRequest; this way to send is for places without it.
  [/axios.*adapters/, /^\.\/fetch\.js$/],
  // Regular expressions for the database's pipelines, which nobody asks it for.
  [/@firebase\/firestore/, /^re2js$/],
  // Browsers read the transformations of drawings themselves, and nobody presses a part of one.
  [/react-native-svg.*parseTransform/, /extractTransform$/, 'web'],
  [/react-native-svg.*WebShape/, /SvgTouchableMixin$/, 'web'],
  [/ReactNativeSVG\.web/, /^\.\/(xml|deprecated|utils\/fetchData)$/, 'web'],
];

const isUnused = (from, name, platform) =>
  UNUSED.some(
    ([owner, part, only = platform]) => only === platform && owner.test(from) && part.test(name),
  );

/** Of a whole kit the browser's stack of screens needs a few parts: `stackParts.js` has them. */
const isStack = (from, name, platform) =>
  platform === 'web' &&
  name === '@react-navigation/elements' &&
  /@react-navigation\/native-stack/.test(from);

/** Leaves out what is never used. */
exports.withoutUnusedParts = (config) => {
  const { resolveRequest } = config.resolver;
  config.resolver.resolveRequest = (context, name, platform) => {
    const from = context.originModulePath;
    if (isUnused(from, name, platform)) return { type: 'empty' };
    if (isStack(from, name, platform)) {
      return { type: 'sourceFile', filePath: require.resolve('./stackParts.js') };
    }
    return (resolveRequest ?? context.resolveRequest)(context, name, platform);
  };
  return config;
};
