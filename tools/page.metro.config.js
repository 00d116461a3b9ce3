// The app's own bundling, started from another page (`PAGE`) in place of the app's.
const path = require('node:path');
const config = require('../metro.config.js');

const page = path.resolve(__dirname, '..', process.env.PAGE);
const app = path.join(__dirname, '../App.tsx');
const { resolveRequest } = config.resolver;

config.resolver.resolveRequest = (context, name, platform) => {
  const found = (resolveRequest ?? context.resolveRequest)(context, name, platform);
  return found.filePath === app ? { ...found, filePath: page } : found;
};
config.cacheVersion += `|${process.env.PAGE}`;
module.exports = config;
