// Files that import each other in a circle can only be read, tested and moved together. Types count, too.
import { relative } from 'node:path';
import ts from 'typescript';

const { sys } = ts;
const root = sys.getCurrentDirectory();
const { config } = ts.readConfigFile('tsconfig.json', sys.readFile);
const { options } = ts.parseJsonConfigFileContent(config, sys, root);
const cache = ts.createModuleResolutionCache(root, (path) => path, options);

function importsOf(file) {
  return ts
    .preProcessFile(sys.readFile(file))
    .importedFiles.map(({ fileName }) => ts.resolveModuleName(fileName, file, options, sys, cache))
    .map(({ resolvedModule }) => resolvedModule)
    .filter((module) => module && !module.isExternalLibraryImport)
    .map((module) => module.resolvedFileName);
}

const done = new Set();
const circles = [];

/** `road` leads here, each file importing the next one. */
function follow(file, road) {
  const start = road.indexOf(file);
  if (start >= 0) circles.push([...road.slice(start), file]);
  if (start >= 0 || done.has(file)) return;
  for (const imported of importsOf(file)) follow(imported, [...road, file]);
  done.add(file);
}

for (const file of sys.readDirectory(root, ['.ts'], [], ['src', 'backend', 'e2e'])) follow(file, []);
for (const circle of circles) {
  console.error(`Imports in a circle:\n  ${circle.map((file) => relative(root, file)).join('\n  → ')}`);
}
process.exitCode = circles.length ? 1 : 0;
