// Plain JavaScript: it runs before any package is installed.
const { createHash } = require('node:crypto');
const { spawnSync } = require('node:child_process');
const { existsSync, readdirSync, readFileSync, writeFileSync } = require('node:fs');

const STAMP = 'node_modules/.installed-lock';
const inputs = ['package-lock.json', ...readdirSync('patches').map((name) => `patches/${name}`)];
const lock = inputs.reduce((hash, file) => hash.update(readFileSync(file)), createHash('sha256')).digest('hex');

if (!existsSync(STAMP) || readFileSync(STAMP, 'utf8') !== lock) {
  console.log('Installing packages…');
  const { status } = spawnSync('npm ci --include=dev', { stdio: 'inherit', shell: true });
  if (status !== 0) process.exit(status ?? 1);
  writeFileSync(STAMP, lock);
}
