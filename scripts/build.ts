import { buildBundle, type Target } from './bundle';

const target = process.argv[2] as Target;
buildBundle(target).then(
  (folder) => console.log(folder),
  (error: Error) => {
    console.error(error.message);
    process.exit(1);
  },
);
