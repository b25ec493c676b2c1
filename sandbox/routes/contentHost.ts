/*
 * Serves files of a few installed npm packages under paths that name package, version and file,
 * and refuses any other package or version.
 */
import { readFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { getMimeType } from 'hono/utils/mime';
import { get, refuse } from '../server';

const PUBLISHED = ['dompurify', 'hammerjs', '@fontsource/inter', 'jquery', 'summernote'];

/** No segment of the file begins with a dot, so none leaves its package. */
const PACKAGE_FILE = /^\/(@?[^@]+)@([\d.]+)((?:\/\w[\w.-]*)+)$/;

/**
 * Climbs from jquery's own folder to the one that holds it, where the other packages must lie too.
 */
const PACKAGES = join(dirname(require.resolve('jquery/package.json')), '..');

export const contentHostRoutes = [
  get('contentHostUrl', '/*', async ({ request }) => {
    const [, name = '', version, file = ''] = PACKAGE_FILE.exec(request.path) ?? [];
    if (!PUBLISHED.includes(name)) refuse(404, 'No such package is published here.');

    const installed = JSON.parse(await readFile(join(PACKAGES, name, 'package.json'), 'utf8'));
    if (installed.version !== version) refuse(404, `Only version ${installed.version} of ${name} is published here.`);

    const content = await readFile(join(PACKAGES, name, file)).catch(() => refuse(404, `${name} has no ${file}.`));
    return new Response(new Uint8Array(content), { headers: { 'Content-Type': getMimeType(file) ?? 'text/plain' } });
  }),
];
