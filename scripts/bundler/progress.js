// Tells scripts/expo.ts how far Metro is.

/** Returns a function to call for each file. */
function countFiles(done) {
  let count = 0;
  return () => {
    count += 1;
    process.send?.(`${count} files ${done}`);
  };
}

/** Wraps Expo's serializer, which asks for the source of each file just before it compresses it. */
const withProgress = (serialize) => (entryPath, preModules, graph, options) => {
  const compressed = countFiles('compressed');
  for (const module of graph.dependencies.values()) {
    const { getSource } = module;
    module.getSource = () => {
      compressed();
      return getSource();
    };
  }
  return serialize(entryPath, preModules, graph, options);
};

module.exports = { countFiles, withProgress };
