import {vincularContato} from './vincularContato';

const service = {vincularContato};

export const useMarketingCloudService = () => service;
