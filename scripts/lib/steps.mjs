// Nothing here may need a package: these run before the first install.
import { spawn, spawnSync } from 'node:child_process';
import { statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

process.chdir(fileURLToPath(new URL('../..', import.meta.url)));
// The settings in .env are those of phone builds: what starts here must not reach the servers that they name.
Object.assign(process.env, { EXPO_NO_DOTENV: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' });

export const changedAt = (path) => statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? 0;

export function fail(message) {
  console.error(message);
  process.exit(1);
}

/** Runs a Node script in the foreground and answers its exit code. */
export const run = (args, env = {}) =>
  spawnSync(process.execPath, args, { stdio: 'inherit', env: { ...process.env, ...env } }).status ?? 1;

/** Runs a Node script beside others; its output is held back, so that it comes in one piece. */
export function capture(args, env = {}) {
  return new Promise((resolve) => {
    const child = spawn(process.execPath, args, { stdio: ['ignore', 'pipe', 'pipe'], env: { ...process.env, ...env } });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => (output += text));
    child.on('close', (code) => resolve({ ok: code === 0, output }));
  });
}

export function install() {
  // npm writes its hidden lock file last of all.
  if (changedAt('node_modules/.package-lock.json') >= changedAt('package-lock.json')) return;
  const npm = process.env.npm_execpath ?? fail('Run "npm install" first, or start this through npm.');
  console.log('Installing packages (a minute or two) …');
  const verb = changedAt('node_modules') ? 'install' : 'ci';
  // Else npm prints a warning for each package that the machine's own Node is too old for.
  const quietly = ['--no-audit', '--no-fund', '--loglevel=error'];
  if (run([npm, verb, ...quietly]) !== 0) fail('The packages could not be installed.');
  // The packages bring the Node that they need, which npm's scripts find first.
  process.exit(spawnSync('node', process.argv.slice(1), { stdio: 'inherit' }).status ?? 1);
}
