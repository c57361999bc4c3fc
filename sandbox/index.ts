import { createSandbox, greeting } from './server';

const port = Number(process.env.SANDBOX_PORT || 4000);

createSandbox().listen(port, () => console.log(greeting(port)));
