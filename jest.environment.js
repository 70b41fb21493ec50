const Environment = require(require('jest-expo/android/jest-preset').testEnvironment);

/** What a test has planned for later ends with it. In the middle of another test it would fail that one. */
module.exports = class extends Environment {
  planned = [];

  constructor(...options) {
    super(...options);
    for (const name of ['setTimeout', 'setInterval']) {
      const plan = this.global[name];
      this.global[name] = (...words) => {
        const timer = plan(...words);
        this.planned.push(timer);
        return timer;
      };
    }
  }

  async teardown() {
    for (const timer of this.planned) clearTimeout(timer);
    await super.teardown();
  }
};
