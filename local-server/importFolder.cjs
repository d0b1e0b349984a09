// `require` works in Node, Jest and Playwright, which load this server in different module systems.
const {existsSync, readdirSync} = require('fs');
const {join} = require('path');

/** Leaves out tests, whose names have two dots. */
exports.importFolder = name => {
  const folder = join(__dirname, name);
  const files = existsSync(folder) ? readdirSync(folder, {recursive: true}) : [];
  return files
    .filter(file => /^[\w/-]+\.ts$/.test(file))
    .map(file => ({file, content: require(join(folder, file)).default}));
};
