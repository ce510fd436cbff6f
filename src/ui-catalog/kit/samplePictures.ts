/** A landscape of 212 by 212 pixels. */
const landscape =
  'iVBORw0KGgoAAAANSUhEUgAAANQAAADUAgMAAACZsOWLAAAADFBMVEW/3eb2yVtenowva2aCh/xhAAABy0lEQVR42u' +
  '3WvW3DMBAFYEqAG/ZeIlNkBBfWPhnFJUEVHkH7uEqdIhf/yBYti9S9l0Qw4Hv9h3s6QhKds1gsFovFYvm7rJumgdHq' +
  'iJotqppz3olR8LD1RWFPVvWo2RAFwYrXgljFG0K2WA1qQzwW9GCcGpaBrCNBwDooVaVq879qlartM6r0uPQHZsrUq6' +
  'nnf5eX/LIt+cUm/ylL/vW4/zJ3ByDvG9zdhrtHcXc28n7I3UXJey93x7ZYfpU6xriDVTzlA0RvZxXxfhHu2I/Chl1H' +
  'YcNuo6BhAwLW6BMVmIL6inWK1PvwdyowBbUV7wtqK/qRCkxBXcVxQV1F/6ACU1BT8bGgpqKfUIEpOF9xquB8RT+pgv' +
  '59jOp3s86oHVFwrmKMRMU6q3boYc0dWX5UaZgvqIDvorQPX1SBGZUb5mdUYEZND/OzKjCjJs9MoSY6alTkVORU5NRo' +
  'k0rUyimfmLogka++L4SuTKdkyEGtukSJVu1TJN9KJfc5qFQ3UqJR7Rgd9+jQfueODltFvxBHjBJx6Co0qhVGdYzaC6' +
  'OEUR2jcv3KShjVMSrfr6BKKKuKKKfKKKM6wVUrgisRWIkqTpiYMmXKlClTr6N+ADTZFu8nMO7gAAAAAElFTkSuQmCC';

export const samplePicture = { uri: `data:image/png;base64,${landscape}` };

/** A picture that never loads, without a request that fails. */
export const missingPicture = { uri: 'data:,' };
