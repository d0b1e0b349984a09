import {webBuild} from '../scripts/webBuild';

/** Runs once before all flows; the workers find the page's folder in their environment. */
export default function buildPage() {
  process.env.NORVEL_WEB_ROOT ??= webBuild();
}
