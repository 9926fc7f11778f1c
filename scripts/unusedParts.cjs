// Of the library that reports errors a phone needs the reports. It also brings recordings of web
// pages, a feedback form for them and what servers measure; its own guide leaves these out as well.
const UNUSED = [
  [/@sentry/, /^@sentry\/(replay|replay-canvas|feedback)$/],
  [/@sentry\/browser/, /\/feedback(Sync|Async)/],
  [
    /@sentry\/core/,
    /\/(mcp-server|integrations\/(http|express|postgresjs|requestdata|consola|spanStreaming)|tracing\/(vercel-ai|openai|anthropic-ai|google-genai|langchain|langgraph)|utils\/ai)(\/|\.js|$)/,
  ],
];

const isUnused = (from, name) =>
  UNUSED.some(([owner, part]) => owner.test(from) && part.test(name));

/** Puts nothing in the place of what a phone never uses. */
exports.withoutUnusedParts = (config) => {
  const { resolveRequest } = config.resolver;
  config.resolver.resolveRequest = (context, name, platform) => {
    if (platform !== 'web' && isUnused(context.originModulePath, name)) return { type: 'empty' };
    return (resolveRequest ?? context.resolveRequest)(context, name, platform);
  };
  return config;
};
