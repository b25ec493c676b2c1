const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Lets a machine that runs several builds at once share its cores among them.
if (process.env.METRO_WORKERS) config.maxWorkers = Number(process.env.METRO_WORKERS);

module.exports = config;
