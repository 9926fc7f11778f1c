const { getDefaultConfig } = require('expo/metro-config');
const { checkReleaseSettings } = require('./scripts/releaseSettings.cjs');
const { withoutUnusedParts } = require('./scripts/unusedParts.cjs');

checkReleaseSettings();

// What nobody imports stays out of the build. That takes its time: QUICK=1 does without.
if (!process.env.QUICK) {
  process.env.EXPO_UNSTABLE_TREE_SHAKING = '1';
  process.env.EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH = '1';
}

const config = getDefaultConfig(__dirname);

// A module runs when it is first used: no screen's code runs before the screen opens.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.transformer.assetPlugins = [require.resolve('./scripts/pictures/density.cjs')];

module.exports = withoutUnusedParts(config);
