import {provideBrowser} from '../scripts/browser';
import {webBuild} from '../scripts/webBuild';

/** Runs once before all flows; the workers find the browser and the page's folder in their environment. */
export default async function buildPage() {
  process.env.CHROMIUM_PATH = await provideBrowser();
  process.env.NORVEL_WEB_ROOT ??= webBuild();
}
