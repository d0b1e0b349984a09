// Node, Jest and Playwright load this server in different module systems; `require` gives the same in all of them.
const {existsSync, readdirSync} = require('fs');
const {join} = require('path');

/** What each file of a folder and its rooms exports by default; tests aside. */
exports.importFolder = name => {
  const folder = join(__dirname, name);
  const files = existsSync(folder) ? readdirSync(folder, {recursive: true}) : [];
  return files
    .filter(file => /^[\w/-]+\.ts$/.test(file))
    .map(file => ({file, content: require(join(folder, file)).default}));
};
