import {provideBrowser} from '../scripts/browser';
import {webBuild} from '../scripts/webBuild';

/** Runs once before all flows; the workers find the browser and the page's folder in their environment. */
export default function buildPage() {
  process.env.CHROMIUM_PATH = provideBrowser();
  process.env.NORVEL_WEB_ROOT ??= webBuild();
}
