import { build } from '@/core/config/build';

export default build.TEST_PACKAGE === 'true';
