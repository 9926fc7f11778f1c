/** Pixels of a picture file per point on the screen. */
const DENSITY = 3;

/**
 * Tells the bundler the true size of our pictures. They come as one dense file each, because a
 * browser never gets the files that are named after a density.
 */
module.exports = function inPoints(asset) {
  if (!/src\/assets\/(images|illustrations)$/.test(asset.fileSystemLocation)) return asset;
  return { ...asset, width: asset.width / DENSITY, height: asset.height / DENSITY };
};
module.exports.DENSITY = DENSITY;
