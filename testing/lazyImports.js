/**
 * Tests run as CommonJS modules, where `import()` does not exist. With this mark Babel writes it as
 * `require`; the package @babel/plugin-transform-dynamic-import does no more.
 */
module.exports = () => ({
  name: 'lazy-imports',
  pre() {
    this.file.set('@babel/plugin-proposal-dynamic-import', true)
  },
})
