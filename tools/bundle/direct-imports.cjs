const { existsSync, readFileSync } = require('node:fs');
const { dirname, join, relative } = require('node:path');

/** Large libraries whose front door leads to many small modules. */
const FRONT_DOORS = {
  '@apollo/client': '@apollo/client/core/index.js',
  '@apollo/client/cache': '@apollo/client/cache/index.js',
  '@apollo/client/link': '@apollo/client/link/index.js',
  '@apollo/client/react': '@apollo/client/react/index.js',
  '@apollo/client/utilities': '@apollo/client/utilities/index.js',
  '@apollo/client/utilities/internal': '@apollo/client/utilities/internal/index.js',
  'date-fns': 'date-fns/index.mjs',
  graphql: 'graphql/index.mjs',
  rxjs: 'rxjs/dist/esm/index.js',
};
const libraries = join(__dirname, '../../node_modules');

const LISTED = /export\s*\{([^}]*)\}(?:\s*from\s*['"]([^'"]+)['"])?/g;
const ALL_OF = /export\s*\*\s*from\s*['"]([^'"]+)['"]/g;
const DECLARED = /export\s+(?:async\s+)?(?:function\*?|class|const|let|var)\s+([\w$]+)/g;

const toFile = (from, path) =>
  [path, `${path}.js`, `${path}/index.js`]
    .map((each) => join(dirname(from), each))
    .find((each) => /\.m?js$/.test(each) && existsSync(each));

/** Where each export of a module comes from, and its name there. */
function readExports(file) {
  const code = readFileSync(file, 'utf8').replace(/\/\*[^]*?\*\/|(?:^|\s)\/\/.*$/gm, '');
  const found = new Map();
  for (const [, path] of code.matchAll(ALL_OF)) {
    for (const [name, place] of readExports(toFile(file, path))) found.set(name, place);
  }
  for (const [, names, path] of code.matchAll(LISTED)) {
    const source = path?.startsWith('.') ? readExports(toFile(file, path)) : exportsOf(path);
    const place = path && !source ? { library: path } : { file };
    for (const entry of names.split(',').filter((each) => each.trim())) {
      const [name, alias = name] = entry.trim().split(/\s+as\s+/);
      found.set(alias, source?.get(name) ?? { ...place, name: path ? name : alias });
    }
  }
  for (const [, name] of code.matchAll(DECLARED)) found.set(name, { file, name });
  return found;
}

const known = new Map();
function exportsOf(library) {
  if (!Object.hasOwn(FRONT_DOORS, library ?? '')) return undefined;
  if (!known.has(library)) {
    known.set(library, readExports(join(libraries, FRONT_DOORS[library])));
  }
  return known.get(library);
}

/**
 * Imports each piece of a large library from the module that declares it. Through the front door, a
 * bundle would hold the whole library for the sake of a few functions.
 */
module.exports = ({ types: t }) => {
  const move = (path, state, toStatement) => {
    const { source, specifiers } = path.node;
    const exported = exportsOf(source?.value);
    if (!exported || specifiers.length === 0) return;
    const pieces = specifiers.map((specifier) => {
      const name = (specifier.imported ?? specifier.local)?.name;
      const isNamed = t.isImportSpecifier(specifier) || t.isExportSpecifier(specifier);
      return { specifier, place: isNamed ? exported.get(name) : undefined };
    });
    // Types are gone from the code before it runs; a name that isn't found needs the front door.
    if (path.node.importKind === 'type' || pieces.some(({ place }) => !place)) return;
    path.replaceWithMultiple(
      pieces.map(({ specifier, place }) =>
        toStatement(
          specifier,
          t.identifier(place.name),
          t.stringLiteral(place.library ?? `./${relative(dirname(state.filename), place.file)}`),
        ),
      ),
    );
  };
  return {
    name: 'direct-imports',
    visitor: {
      ImportDeclaration: (path, state) =>
        move(path, state, ({ local }, name, source) =>
          t.importDeclaration([t.importSpecifier(local, name)], source),
        ),
      ExportNamedDeclaration: (path, state) =>
        move(path, state, ({ exported }, name, source) =>
          t.exportNamedDeclaration(null, [t.exportSpecifier(name, exported)], source),
        ),
    },
  };
};
