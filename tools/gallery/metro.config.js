// The app's own bundling, started from the gallery's page in place of the app's.
const path = require('node:path');
const config = require('../../metro.config.js');

const page = path.join(__dirname, 'Gallery.tsx');
const app = path.join(__dirname, '../../App.tsx');
const { resolveRequest } = config.resolver;

config.resolver.resolveRequest = (context, name, platform) => {
  const found = (resolveRequest ?? context.resolveRequest)(context, name, platform);
  return found.filePath === app ? { ...found, filePath: page } : found;
};
config.cacheVersion += '|gallery';
module.exports = config;
