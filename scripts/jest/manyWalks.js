// Many walks take long: React as customers have it draws them several times faster.
process.env.NODE_ENV = 'production';
const React = require('react');
const { unstable_IdlePriority, unstable_scheduleCallback } = require('scheduler');

const drawEverything = () =>
  new Promise((resolve) => {
    unstable_scheduleCallback(unstable_IdlePriority, () => resolve());
  });

const drawAfter = async (result) => {
  const value = await result;
  await drawEverything();
  // What was drawn may have changed something.
  await drawEverything();
  return value;
};

// It comes without this tool of tests.
React.act = (callback) => drawAfter(callback());
