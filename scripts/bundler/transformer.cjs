/**
 * Expo's transformer, and one more step for the browser. The bundler takes along whatever a package's
 * index lists, such as all of a GraphQL server for the sake of `print`. So each name is imported from
 * the file that defines it.
 */
const { readFileSync } = require('node:fs')
const { dirname, isAbsolute, join, relative, resolve } = require('node:path')
const expoTransformer = require('@expo/metro-config/babel-transformer')

module.exports = {
  ...expoTransformer,
  transform: (file) =>
    expoTransformer.transform(
      file.options.platform === 'web'
        ? { ...file, plugins: [...(file.plugins ?? []), importDirectly] }
        : file,
    ),
}

/** Packages with a long index, which do nothing when they are merely loaded. */
const indexes = {
  graphql: 'graphql/index.mjs',
  rxjs: 'rxjs/dist/esm5/index.js',
  '@apollo/client': '@apollo/client/core/index.js',
  '@apollo/client/cache': '@apollo/client/cache/index.js',
  '@apollo/client/errors': '@apollo/client/errors/index.js',
  '@apollo/client/link': '@apollo/client/link/index.js',
  '@apollo/client/link/http': '@apollo/client/link/http/index.js',
  '@apollo/client/incremental': '@apollo/client/incremental/index.js',
  '@apollo/client/react': '@apollo/client/react/index.js',
  '@apollo/client/react/internal': '@apollo/client/react/internal/index.js',
  '@apollo/client/utilities': '@apollo/client/utilities/index.js',
  '@apollo/client/utilities/internal': '@apollo/client/utilities/internal/index.js',
  '@react-navigation/core': '@react-navigation/core/lib/module/index.js',
  '@react-navigation/elements': '@react-navigation/elements/lib/module/index.js',
  '@react-navigation/native': '@react-navigation/native/lib/module/index.js',
  '@react-navigation/routers': '@react-navigation/routers/lib/module/index.js',
}

const packages = resolve(__dirname, '../../node_modules')
const fileOf = (source) => (source in indexes ? join(packages, indexes[source]) : source)

function importDirectly({ types, parseSync }) {
  const listed = new Map()

  /** For each name that an index lists: where it comes from, and what it is called there. */
  function entriesOf(index) {
    if (!/[\\/]index\.m?js$/.test(index)) return new Map()
    if (!listed.has(index)) {
      const code = readFileSync(index, 'utf8')
      const { body } = parseSync(code, { configFile: false, babelrc: false }).program
      listed.set(index, new Map(body.flatMap((statement) => listedBy(statement, index))))
    }
    return listed.get(index)
  }

  function listedBy({ type, source: from, specifiers = [] }, index) {
    const named = from?.value ?? index
    const source = named.startsWith('.') ? resolve(dirname(index), named) : named
    if (type === 'ExportAllDeclaration') return [...entriesOf(fileOf(source))]
    return specifiers
      .filter(({ type }) => type === 'ExportSpecifier')
      .map(({ local, exported }) => [
        exported.name,
        { name: (from ? local : exported).name, source },
      ])
  }

  function originOf({ name, source }) {
    const file = fileOf(source)
    const entry = entriesOf(file).get(name)
    return entry && entry.source !== file ? originOf(entry) : { name, source }
  }

  function importOf(specifier, statement, filename) {
    let source = statement.source.value
    if (specifier.imported) {
      const origin = originOf({ name: specifier.imported.name, source })
      specifier.imported = types.identifier(origin.name)
      source = isAbsolute(origin.source)
        ? `./${relative(dirname(filename), origin.source).replaceAll('\\', '/')}`
        : origin.source
    }
    // By its place in the file the bundler tells an import from a `require`.
    const literal = { ...types.stringLiteral(source), loc: statement.source.loc }
    return { ...types.importDeclaration([specifier], literal), loc: statement.loc }
  }

  return {
    visitor: {
      Program(program, { filename }) {
        const statements = program.get('body').filter(({ node }) => importsFromIndex(node))
        for (const statement of statements) {
          const { node } = statement
          statement.replaceWithMultiple(node.specifiers.map((one) => importOf(one, node, filename)))
        }
        if (statements.length) program.scope.crawl()
      },
    },
  }
}

function importsFromIndex({ type, importKind, source }) {
  return type === 'ImportDeclaration' && importKind !== 'type' && source.value in indexes
}
