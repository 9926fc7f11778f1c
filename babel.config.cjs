/** What React's compiler can't translate would render more than it must: no build does without it. */
const compiler = { panicThreshold: 'all_errors' };

module.exports = (api) => {
  api.cache(true);
  return {
    presets: [['expo/internal/babel-preset', { 'react-compiler': compiler }]],
    plugins: [require.resolve('./scripts/unusedExports.cjs')],
  };
};
