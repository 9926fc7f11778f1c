const { getDefaultConfig } = require('expo/metro-config');
const { checkReleaseSettings } = require('./scripts/releaseSettings.cjs');

checkReleaseSettings();

const config = getDefaultConfig(__dirname);

// A module runs when it is first used: no screen's code runs before the screen opens.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

config.transformer.assetPlugins = [require.resolve('./scripts/pictures/density.cjs')];

module.exports = config;
