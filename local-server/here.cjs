// Node, Jest and Playwright load this server in different module systems; a CommonJS file knows its folder in all.
module.exports = __dirname;
