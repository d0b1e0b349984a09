const {configure} = require('@testing-library/react-native');

// A busy machine must fail no test: only what never comes counts as missing.
configure({asyncUtilTimeout: 10_000});

// Answers come from a real server whenever they come. React would warn of each one that no `act` has awaited.
beforeAll(() => {
  globalThis.IS_REACT_ACT_ENVIRONMENT = false;
});
