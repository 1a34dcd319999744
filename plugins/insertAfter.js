/** Returns a mod action that adds code to a generated source file, once. */
module.exports = (anchor, code) => (config) => {
  const { contents, path } = config.modResults;
  if (contents.includes(code)) return config;
  if (!anchor.test(contents)) throw new Error(`${anchor} not found in ${path}`);
  config.modResults.contents = contents.replace(anchor, (match) => match + code);
  return config;
};
