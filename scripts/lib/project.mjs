import { spawn } from 'node:child_process';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = path.dirname(path.dirname(path.dirname(fileURLToPath(import.meta.url))));

/** Commands of the installed packages, as files to run with Node. */
export const tools = {
  biome: 'node_modules/@biomejs/biome/bin/biome',
  expo: 'node_modules/expo/bin/cli',
  jest: 'node_modules/jest/bin/jest.js',
  tsc: 'node_modules/typescript/bin/tsc',
};

/** Runs a tool to its end. Never rejects: a tool that can't start counts as failed. */
export const runTool = (tool, toolArguments, { env, show = false } = {}) =>
  new Promise((resolve) => {
    const child = spawn(process.execPath, [path.join(root, tool), ...toolArguments], {
      cwd: root,
      env: { ...process.env, ...env },
      stdio: show ? 'inherit' : ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    const collect = (part) => {
      output += part;
    };
    child.stdout?.setEncoding('utf8').on('data', collect);
    child.stderr?.setEncoding('utf8').on('data', collect);
    child.on('error', (error) => resolve({ ok: false, output: String(error) }));
    child.on('close', (code) => resolve({ ok: code === 0, output: output.trim() }));
  });
