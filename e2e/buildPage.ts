import {provideBrowser} from '../scripts/browser';
import {webBuild} from '../scripts/webBuild';

/** Playwright calls it once, before all flows. */
export default async function buildPage() {
  process.env.CHROMIUM_PATH = await provideBrowser();
  process.env.NORVEL_WEB_ROOT ??= webBuild();
}
