export const gatewayHeaders = {'Cache-Control': 'no-cache', Connection: 'keep-alive', Accept: '*/*'};
