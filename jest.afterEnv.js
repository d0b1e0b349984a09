const {configure} = require('@testing-library/react-native');

// How long a test waits for something to appear, in milliseconds. The time is generous, so that no test fails just
// because the machine is busy.
configure({asyncUtilTimeout: 10_000});

// Turns off React's warnings about updates outside `act`. The tests use a real local server, whose answers may update
// a component at any moment.
beforeAll(() => {
  globalThis.IS_REACT_ACT_ENVIRONMENT = false;
});
