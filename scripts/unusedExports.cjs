/**
 * The bundler takes a library's `export { name }` for a use of `name`, and keeps what nobody
 * imports. Under a name of its own inside the library only the imports count.
 */
module.exports = () => ({
  visitor: {
    Program({ scope }) {
      for (const [name, binding] of Object.entries(scope.bindings)) {
        const isListed = binding.referencePaths.some(
          ({ parent }) => parent.type === 'ExportSpecifier' && parent.exported.name === name,
        );
        if (isListed && binding.kind !== 'module') scope.rename(name);
      }
    },
  },
});
