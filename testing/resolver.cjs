/**
 * Tests run the app as a browser does: our own device files without their phone twins, whose
 * native halves don't exist here. Packages keep the phone's files.
 */
module.exports = (request, options) => {
  const ours = !options.basedir.includes('node_modules') && request.startsWith('.');
  if (!ours) return options.defaultResolver(request, options);
  return options.defaultResolver(request, {
    ...options,
    extensions: options.extensions.filter((extension) => !/^\.(native|android)\./.test(extension)),
  });
};
