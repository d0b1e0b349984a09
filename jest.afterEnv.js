const {configure} = require('@testing-library/react-native');

// Generous, so that no test fails just because the machine is busy.
configure({asyncUtilTimeout: 10_000});

// Otherwise React warns when an answer of the local server updates a component outside `act`.
beforeAll(() => {
  globalThis.IS_REACT_ACT_ENVIRONMENT = false;
});
