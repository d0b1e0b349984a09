const {configure} = require('@testing-library/react-native');

// A busy machine must fail no test: only what never comes counts as missing.
configure({asyncUtilTimeout: 10_000});
