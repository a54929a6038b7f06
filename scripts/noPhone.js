// What tests of rules find in place of the phone's libraries.
throw new Error('This test loads the phone’s libraries. If it has to, end its name in .test.tsx; else import the rule from a file without them.');
