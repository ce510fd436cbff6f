// Starts a script of this project on any machine with Node 18 and npm: installs the packages when
// they differ from package-lock.json, then runs the script with the Node that comes with them.
// usage: node scripts/run.mjs SCRIPT [ARGUMENT ...]
import { spawn, spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

const root = path.dirname(path.dirname(fileURLToPath(import.meta.url)));

const readPackages = (file) => JSON.parse(readFileSync(path.join(root, file), 'utf8')).packages;

/** npm keeps a list of what it installed. Optional packages of other systems are missing there. */
const isInstalled = () => {
  if (!existsSync(path.join(root, 'node_modules/.package-lock.json'))) {
    return false;
  }
  const installed = readPackages('node_modules/.package-lock.json');
  return Object.entries(readPackages('package-lock.json')).every(
    ([name, { version, integrity, optional }]) =>
      name === '' ||
      (optional && !installed[name]) ||
      (installed[name]?.version === version && installed[name].integrity === integrity),
  );
};

const install = () => {
  console.log('Installing packages (once, about two minutes) ...');
  const options = ['ci', '--include=dev', '--include=optional'];
  const npm = process.env.npm_execpath;
  const { status } = npm?.endsWith('.js')
    ? spawnSync(process.execPath, [npm, ...options], { cwd: root, stdio: 'inherit' })
    : spawnSync(`npm ${options.join(' ')}`, { cwd: root, stdio: 'inherit', shell: true });
  if (status !== 0) {
    console.error('The packages could not be installed: see the messages above.');
    process.exit(status || 1);
  }
};

const findNode = () => {
  const file = process.platform === 'win32' ? 'node.exe' : 'node';
  const system = `${process.platform.replace('win32', 'win')}-${process.arch}`;
  const packaged = [`node-${system}`, `node-bin-${system}`]
    .map((name) => path.join(root, 'node_modules', name, 'bin', file))
    .find(existsSync);
  if (packaged) {
    return packaged;
  }
  if (Number.parseInt(process.versions.node, 10) < 24) {
    console.error(`There is no packaged Node for ${system}. Please install Node 24 or later.`);
    process.exit(1);
  }
  return process.execPath;
};

if (!isInstalled()) {
  install();
}

const [script, ...scriptArguments] = process.argv.slice(2);
const node = findNode();
const child = spawn(node, [path.resolve(root, script), ...scriptArguments], {
  cwd: root,
  stdio: 'inherit',
  env: { ...process.env, PATH: path.dirname(node) + path.delimiter + process.env.PATH },
});
// A terminal sends Ctrl-C to both; the script ends first and tells how.
process.on('SIGINT', () => {});
process.on('SIGTERM', () => child.kill('SIGTERM'));
child.on('exit', (code, signal) => process.exit(code ?? (signal === 'SIGINT' ? 130 : 1)));
