const fs = require('fs');
const net = require('net');

let hasToldToWait = false;

/** Two installations at the same time would delete each other's files. */
module.exports = function takeTurn(work, number = 1) {
  const file = `dist/installing-${number}`;
  fs.mkdirSync('dist', {recursive: true});
  const waiting = [];
  // A socket, because the system closes it even if the process is killed.
  const server = net.createServer(other => waiting.push(other));
  const turn = {
    /** A child process that inherits the socket keeps the turn even if its parent is killed. */
    descriptor: () => server._handle?.fd,
    end: () => {
      server.close();
      waiting.forEach(other => other.destroy());
    },
  };
  server.on('listening', () => work(turn));
  server.on('error', ({code}) => {
    // A killed process leaves a file that can't be used again, so the next one takes another number.
    if (code === 'EADDRINUSE') waitFor(file, wasDead => takeTurn(work, wasDead ? number + 1 : 1));
    // Some mounted folders can't contain sockets. Packages are then installed without a turn.
    else work(turn);
  });
  server.listen(file);
};

/** `goOn` gets true if only the socket file of a killed process was left. */
function waitFor(file, goOn) {
  const other = net.connect(file, () => {
    if (!hasToldToWait) console.log('Waiting for another terminal, which is installing the packages.');
    hasToldToWait = true;
  });
  let wasDead = false;
  other.on('error', ({code}) => (wasDead = code === 'ECONNREFUSED'));
  other.on('close', () => goOn(wasDead));
  // Node reports the end of a connection only if somebody reads its data.
  other.resume();
}
