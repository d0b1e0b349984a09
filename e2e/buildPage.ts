import {provideBrowser} from '../scripts/browser';
import {webBuild} from '../scripts/webBuild';

/**
 * Runs once before all tests of this folder. Finds a browser and builds the app for it, and hands both paths to the
 * tests in environment variables.
 */
export default async function buildPage() {
  process.env.CHROMIUM_PATH = await provideBrowser();
  process.env.NORVEL_WEB_ROOT ??= webBuild();
}
