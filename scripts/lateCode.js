const { createHash } = require('node:crypto');
const files = require('node:path');

const neighbours = (module) => [...module.dependencies.values()].filter(({ absolutePath }) => absolutePath);
const isLate = ({ data }) => Boolean(data.data.asyncType);

/** The modules in the bundler's scripts by their ids. Each begins a line: `__d(function…,id,[what it needs]);` */
const readModules = (scripts) =>
  new Map(
    scripts
      .flatMap(({ source }) => source.split(/^(?=__d\()/m))
      .flatMap((text) => {
        const module = /^(__d\([^]*,(\d+),)([[{].*)\);$/m.exec(text);
        return module ? [[Number(module[2]), { text: module[0], head: module[1], needs: JSON.parse(module[3]) }]] : [];
      }),
  );

/**
 * For browsers, Expo's bundler puts whatever two late-loaded screens share into one file, which loads at the start and grows with every
 * screen. Here each `import()` gets a file of its own with all that the start has not brought. So the start holds only what it imports
 * itself, and a screen takes one request. Of a module that several files bring, the one that came first counts.
 */
module.exports = (serialize) => async (entry, preModules, graph, options) => {
  const built = await serialize(entry, preModules, graph, options);
  if (graph.transformOptions.platform !== 'web' || !built.artifacts) return built;

  const scripts = built.artifacts.filter(({ type }) => type === 'js');
  const start = scripts.find(({ metadata }) => metadata.modulePaths.includes(entry));
  const atStart = new Set(start.metadata.modulePaths);
  const idOf = (path) => options.createModuleId(path);
  const codes = readModules(scripts);
  const codeOf = (path) => codes.get(idOf(path));

  // The files name each other, so none can be named by its own content alone.
  const build = createHash('md5')
    .update([...codes.values()].map(({ text }) => text).join())
    .digest('hex');
  const fileOf = (path) => `_expo/static/js/web/${files.parse(path).name}-${idOf(path)}-${build}.js`;

  const late = new Set();
  for (const path of graph.dependencies.keys()) {
    const targets = neighbours(graph.dependencies.get(path))
      .filter(isLate)
      .map(({ absolutePath }) => absolutePath)
      .filter((target) => !atStart.has(target));
    if (!targets.length) continue;
    targets.forEach((target) => late.add(target));
    const code = codeOf(path);
    const paths = Object.fromEntries(targets.map((target) => [idOf(target), `/${fileOf(target)}`]));
    const text = `${code.head}${JSON.stringify({ ...code.needs, paths })});`;
    if (atStart.has(path)) start.source = start.source.replace(code.text, () => text);
    code.text = text;
  }

  /** A module and all that it needs at once, besides what the start has brought. */
  const broughtWith = (path, brought = new Set()) => {
    if (atStart.has(path) || brought.has(path)) return brought;
    brought.add(path);
    for (const neighbour of neighbours(graph.dependencies.get(path))) if (!isLate(neighbour)) broughtWith(neighbour.absolutePath, brought);
    return brought;
  };
  const lateFiles = [...late].map((path) => {
    const modulePaths = [...broughtWith(path)];
    return {
      ...start,
      filename: fileOf(path),
      originFilename: path,
      source: modulePaths.map((each) => codeOf(each).text).join('\n'),
      metadata: { ...start.metadata, isAsync: true, requires: [], modulePaths },
    };
  });
  // An error that is thrown and caught while a script runs has the browser read that whole script once more, for the place. Some libraries
  // catch such errors as they start: the app starts right after its script.
  start.source = start.source.replace(/(?:^__r\(.+\n?)+/m, (run) => `queueMicrotask(()=>{${run}});`);
  start.filename = fileOf(entry);
  start.metadata.requires = start.metadata.requires.filter((file) => !file.includes('/__common'));
  const replaced = new Set(scripts.filter(({ filename, metadata }) => metadata.isAsync || filename.includes('/__common')).map(({ filename }) => filename));
  return { ...built, artifacts: [...built.artifacts.filter(({ filename }) => !replaced.has(filename.replace(/\.map$/, ''))), ...lateFiles] };
};
